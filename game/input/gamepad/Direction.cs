namespace Lantern;

enum Direction
{
    None,
    Up,
    Down,
    Left,
    Right,
}
