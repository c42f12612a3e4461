import { Skia } from '@shopify/react-native-skia';

/*
 * The page rolls up around a cylinder that lies on it, a little askew, and moves from the lower right corner to beyond
 * the upper left one. `ahead` is a point's distance from the line where page and cylinder touch: behind it the page lies
 * flat, up to one radius ahead it climbs the cylinder, and having gone around it comes back upside down over itself.
 */
const source = `
uniform shader image0;
uniform shader image1;
uniform shader image2;
uniform shader image3;
uniform shader image4;
uniform float progress;
uniform float direction;
uniform float fromIndex;
uniform float toIndex;
uniform float2 resolution;

const float PI = 3.14159265;

half4 picture(float index, float2 at) {
  if (index < 0.5) return image0.eval(at);
  if (index < 1.5) return image1.eval(at);
  if (index < 2.5) return image2.eval(at);
  if (index < 3.5) return image3.eval(at);
  return image4.eval(at);
}

// 1 on the page, 0 beside it, and in between on its edge, so that the edge looks smooth
float coverage(float2 at) {
  float2 inside = min(at, resolution - at) + 0.5;
  return clamp(min(inside.x, inside.y), 0.0, 1.0);
}

half4 backOfPage(float index, float2 at, float light) {
  half3 print = picture(index, at).rgb;
  return half4(mix(half3(0.96), print, 0.18) * half(light), 1.0);
}

half4 main(float2 at) {
  float page = direction > 0.0 ? fromIndex : toIndex;
  float next = direction > 0.0 ? toIndex : fromIndex;
  if (progress <= 0.0) return picture(page, at);
  if (progress >= 1.0) return picture(next, at);

  float2 across = normalize(float2(1.0, 0.35));
  float radius = resolution.x * 0.11;
  float start = dot(resolution, across);
  float line = mix(start, -radius, progress);
  float ahead = dot(at, across) - line;
  // shadows come and go with the curl, or the ends would jump
  float depth = smoothstep(0.0, 0.08, progress) * (1.0 - smoothstep(0.92, 1.0, progress));

  half4 color;
  if (ahead > radius) {
    float shade = exp(-(ahead - radius) / (radius * 0.8)) * 0.4 * depth;
    return half4(picture(next, at).rgb * half(1.0 - shade), 1.0);
  }

  if (ahead > 0.0) {
    float angle = asin(ahead / radius);
    float2 front = at + across * (radius * angle - ahead);
    half4 below = half4(picture(next, at).rgb * half(1.0 - 0.4 * depth), 1.0);
    half4 rising = half4(picture(page, front).rgb * half(1.0 - 0.35 * depth * sin(angle)), 1.0);
    color = mix(below, rising, half(coverage(front)));
    float2 back = at + across * (radius * (PI - angle) - ahead);
    float light = 1.0 - 0.3 * pow(sin(angle), 3.0);
    return mix(color, backOfPage(page, back, light), half(coverage(back)));
  }

  float2 back = at + across * (PI * radius - 2.0 * ahead);
  // how far this point lies outside the part that hangs over it: there its shadow falls
  float2 outside = max(back - resolution, float2(0.0)) + max(-back, float2(0.0));
  float shade = exp(-length(outside) / (radius * 0.5)) * 0.35 * depth;
  color = half4(picture(page, at).rgb * half(1.0 - shade), 1.0);
  return mix(color, backOfPage(page, back, 1.0), half(coverage(back)));
}
`;

const effect = Skia.RuntimeEffect.Make(source);
if (!effect) throw new Error('The page curl could not be compiled');

/** Five pictures, and which of them turns into which. */
export const pageCurl = effect;
