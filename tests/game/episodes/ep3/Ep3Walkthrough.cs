namespace Lantern.Tests;

public sealed partial class Ep3Walkthrough(Robot player) : Walkthrough(player)
{
    public override void Play()
    {
        Day();
        Light();
        House();
        Tree();
        Fog();
        Theatre();
    }
}
