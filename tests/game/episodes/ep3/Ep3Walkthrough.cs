namespace Lantern.Tests;

public sealed partial class Ep3Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        House();
        Tree();
        Theatre();
    }
}
