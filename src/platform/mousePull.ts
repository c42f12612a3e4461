/* Only a mouse can't pull a list by itself. */
