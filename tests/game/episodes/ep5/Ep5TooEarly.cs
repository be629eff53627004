namespace Lantern.Tests;

/// <summary>Whoever holds out the right thing before a talk has asked for it is in that talk, and then it is taken.</summary>
public sealed class Ep5TooEarly : DeadEndTests
{
    protected override DeadEnd[] Table =>
        [
            Offer("INV_NEWSPAPER", "CMB_HALLGUARD", "ep5_hall", "Carry on"),
            Offer("INV_MEDAL", "CMB_SOLDIER", "ep5_recreationWard", "At ease"),
            Offer("INV_RORSCHACH", "CMB_INSECTS_PATIENT", "ep5_genericRoom"),
            Offer("INV_PHOTO", "CMB_DEAF-MUTE", "ep5_opiumDen"),
            new("INV_PENDANT", "ep5_opiumDen", "INV_PENDANT", player =>
            {
                player.Use("INV_PENDANT", "CMB_DEAF-MUTE");
                player.ReadUntil(() => player.Knows("DEAFMUTE_TALKED_ONCE"), "the talk");
                player.AwaitControl();
                Assert.True(player.Has("INV_PENDANT"));
            }),
        ];

    static DeadEnd Offer(string item, string target, string room, string leave = "") =>
        new(item, room, item, player => OfferTooEarly(player, item, target, leave));
}
