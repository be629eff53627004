namespace Lantern.Rooms;

// The people of the manor.
public static partial class Ep6Cast
{
    static CharacterTemplate[] OfTheManor => [];
}
