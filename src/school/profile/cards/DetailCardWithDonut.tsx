import { DonutChart } from './DonutChart';
import { SummaryCard, type SummaryCardProps } from './SummaryCard';

type Props = SummaryCardProps & {
  variant: 'donut' | 'half-donut';
  /** A percentage. */
  metricAsString: string;
};

/** A summary card with a percentage as a ring. */
export function DetailCardWithDonut({ variant, metricAsString, ...card }: Props) {
  return (
    <SummaryCard {...card}>
      <DonutChart type={variant} percentage={Number(metricAsString)} size={89} strokeWidth={12} fontSize={20} />
    </SummaryCard>
  );
}
