import type { Picture } from '#content/art/draw/Picture';
import { plate } from '#content/art/draw/plate';
import { box, disc, line, path, star, type Fill } from '#content/art/draw/shapes';
import { BUTTONS, CREAM, OUTLINE, OUTLINE_DARK, QUALITIES, type ButtonColor } from '#content/art/ui/palette';

export function panel(fill: Fill = CREAM, outline = OUTLINE, edge = OUTLINE_DARK): Picture {
  const shine = { opacity: 0.55, depth: 5 };
  // The colours change from rim to rim only where most of the picture lies between them, in the part that stretches.
  const height = 220;
  const body = plate({
    width: 96,
    height,
    radius: 32,
    border: 7,
    fill,
    line: outline,
    edge: { color: edge, depth: 10 },
    shine,
  });
  return { width: 96, height, insets: [40, 40, 40, 50], body };
}

export function title(fill: Fill = ['#FF9D52', '#F0662B'], outline = '#7A2E12'): Picture {
  const body = plate({ width: 72, height: 82, radius: 25, border: 6, fill, line: outline, shine: { opacity: 0.25, depth: 3 } });
  return { width: 72, height: 82, insets: [30, 30, 30, 30], body };
}

export function close(): Picture {
  const cross = line('M27 28L45 46M45 28L27 46', '#fff', 6);
  return { width: 72, height: 72, body: disc(36, 36, 36, '#fff') + disc(36, 36, 30, ['#FF8A7A', '#E2402E']) + cross };
}

export function card(fill: Fill = '#FFF3D9', outline = '#D9AE78'): Picture {
  return {
    width: 48,
    height: 48,
    insets: [20, 20, 20, 20],
    body: plate({ width: 48, height: 48, radius: 17, border: 3, fill, line: outline }),
  };
}

export function button(color: ButtonColor, height = 66): Picture {
  const { fill, line: outline, edge } = BUTTONS[color];
  const small = height < 60;
  const radius = small ? 16 : 23;
  const shape = { width: radius * 2 + 10, height, radius, border: small ? 3 : 4 };
  const body = plate({
    ...shape,
    fill,
    line: outline,
    edge: { color: edge, depth: small ? 4 : 6 },
    shine: { opacity: 0.6, depth: small ? 3 : 4 },
  });
  return { width: shape.width, height, insets: [radius + 2, radius + 2, radius + 2, radius + 8], body };
}

/** The plate below the icons of the home screen. */
export function tile(fill: Fill = ['#FFF6E2', '#FFD98F']): Picture {
  const body = plate({
    width: 72,
    height: 78,
    radius: 21,
    border: 4,
    fill,
    line: OUTLINE,
    edge: { color: '#69401F', depth: 6 },
    shine: { opacity: 0.95, depth: 3 },
  });
  return { width: 72, height: 78, insets: [28, 28, 28, 34], body };
}

/** Ground of an item: the picture of the thing lies above it. */
export function frame(quality: number, size = 90): Picture {
  const { fill, line: outline } = QUALITIES[quality]!;
  const radius = size / 5;
  const ring = quality === 8 ? '#F3CE6B' : '#fff';
  const ground = plate({ width: size, height: size, radius, border: 3, fill: ring, line: outline });
  const inner = plate(
    { width: size - 14, height: size - 14, radius: radius - 6, border: 0, fill, line: '', shine: { opacity: 0.4, depth: 3 } },
    7,
    7,
  );
  const spark =
    quality > 6
      ? path(star(18, 18, 8, 4, 0.35), '#fff', 'opacity="0.9"') +
        path(star(size - 17, size - 18, 6, 4, 0.35), '#fff', 'opacity="0.7"')
      : '';
  return { width: size, height: size, insets: [26, 26, 26, 26], body: ground + inner + spark };
}

/** Dark rounded ground of a number or a caption. */
export function pill(fill: Fill, outline: string, height = 38): Picture {
  const radius = height / 2;
  return {
    width: height + 8,
    height,
    insets: [radius + 1, 0, radius + 1, 0],
    body: plate({ width: height + 8, height, radius, border: 2, fill, line: outline }),
  };
}

export function bar(fill: Fill, height = 16, rim = ''): Picture {
  const radius = height / 2;
  const shape = { width: height + 8, height, radius };
  const body = rim ? plate({ ...shape, border: 2, fill, line: rim }) : box(0, 0, shape.width, height, radius, fill);
  return { width: shape.width, height, insets: [radius + 1, 0, radius + 1, 0], body };
}

export function redDot(): Picture {
  return { width: 22, height: 22, body: disc(11, 11, 11, '#fff') + disc(11, 11, 8, ['#FF5A4A', '#F5301F']) };
}

export function tab(active: boolean): Picture {
  const colors = active
    ? { fill: ['#FFE27A', '#FFB321'] as const, line: '#9C5A12', shine: { opacity: 0.6, depth: 4 } }
    : { fill: ['#D9A876', '#BC8450'] as const, line: OUTLINE, shine: { opacity: 0.25, depth: 3 } };
  return {
    width: 60,
    height: 60,
    insets: [26, 26, 26, 26],
    body: plate({ width: 60, height: 60, radius: 20, border: 4, ...colors }),
  };
}

export function toggle(on: boolean): Picture {
  const track = plate({
    width: 84,
    height: 44,
    radius: 22,
    border: 3,
    line: on ? '#2F7D24' : '#8C7C69',
    fill: on ? ['#6BCB4C', '#8BE067'] : ['#BFB2A0', '#D5CABA'],
  });
  const knob = disc(on ? 62 : 22, 22, 16, ['#fff', '#F1E6D6'], `stroke="${on ? '#2F7D24' : '#8C7C69'}" stroke-width="2.5"`);
  return { width: 84, height: 44, body: track + knob };
}

export function checkbox(on: boolean): Picture {
  const ground = plate({ width: 44, height: 44, radius: 13, border: 4, fill: ['#FFF9EC', '#F8E6C6'], line: '#B98A55' });
  return { width: 44, height: 44, body: ground + (on ? line('M12 23L19 30L33 14', '#4FB336', 7) : '') };
}

export function knob(): Picture {
  return {
    width: 40,
    height: 40,
    body: disc(20, 20, 20, OUTLINE) + disc(20, 20, 16, ['#FFE27A', '#FFB321']) + disc(20, 16, 7, '#fff', 'opacity="0.55"'),
  };
}

export function arrow(direction: 'left' | 'right' | 'up' | 'down', fill: Fill = ['#FFE27A', '#FFB321']): Picture {
  const turn = { right: 0, down: 90, left: 180, up: 270 }[direction];
  const shape = path(
    'M15 7L36 21.5Q39 24 36 26.5L15 41Q10 44 10 38V10Q10 4 15 7Z',
    fill,
    `stroke="${OUTLINE}" stroke-width="4" stroke-linejoin="round"`,
  );
  return { width: 48, height: 48, body: `<g transform="rotate(${turn} 24 24)">${shape}</g>` };
}
