namespace Lantern.Tests;

public sealed partial class Ep7Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        WalkWithTheLord();
    }
}
