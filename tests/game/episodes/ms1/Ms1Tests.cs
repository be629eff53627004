/*
 * Runs Ms1Walkthrough on MS1 through what ExtraTests provides.
 */
namespace Lantern.Tests;

public sealed class Ms1Tests() : ExtraTests("MS1")
{
    protected override Walkthrough WalkthroughOf(Robot player) => new Ms1Walkthrough(player);
}
