/*
 * Runs Ms4Walkthrough on MS4 through what ExtraTests provides.
 */
namespace Lantern.Tests;

public sealed class Ms4Tests() : ExtraTests("MS4")
{
    protected override Walkthrough WalkthroughOf(Robot player) => new Ms4Walkthrough(player);
}
