import type { ReactNode } from 'react';

/** A titled row of things to compare. */
export function Specimens({ title, children }: { title: string; children: ReactNode }) {
  return (
    <div className="specimens">
      <h3>{title}</h3>
      <div>{children}</div>
    </div>
  );
}

/** One of them, with its name below. */
export function Specimen({ name, wide, children }: { name: string; wide?: boolean; children: ReactNode }) {
  return (
    <figure className={wide ? 'wide' : undefined}>
      {children}
      <figcaption>{name}</figcaption>
    </figure>
  );
}
