/* Only a browser's Back is a step through a history. */
