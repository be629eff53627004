namespace Lantern.Tests;

public sealed class Ep0Tests() : ExtraTests("EP0")
{
    protected override Walkthrough WalkthroughOf(Robot player) => new Ep0Walkthrough(player);
}
