namespace Lantern.Tests;

public sealed partial class Ep4Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        Journey();
        Gather();
    }
}
