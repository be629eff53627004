namespace Lantern.Tests;

/// <summary>Whoever holds out the right thing before a talk has asked for it is in that talk, and can hold it out again.</summary>
public sealed class Ep5TooEarly : DeadEndTests
{
    protected override DeadEnd[] Table =>
        [
            Offer("INV_NEWSPAPER", "CMB_HALLGUARD", "ep5_hall", "ep5_hallguard_after_first_conversation"),
            Offer("INV_MEDAL", "CMB_SOLDIER", "ep5_recreationWard", "ep5_soldier_second_time_conversation"),
            Offer("INV_RORSCHACH", "CMB_INSECTS_PATIENT", "ep5_genericRoom", "ep5_insect_patient_second_time_conversation"),
            Offer("INV_PHOTO", "CMB_DEAF-MUTE", "ep5_opiumDen", "DEAFMUTE_TALKED_ONCE"),
            Offer("INV_PENDANT", "CMB_DEAF-MUTE", "ep5_opiumDen", "DEAFMUTE_TALKED_ONCE"),
        ];

    static DeadEnd Offer(string item, string target, string room, string talked) => new(item, room, item, player =>
        {
            player.Use(item, target);
            player.ReadUntil(() => player.Knows(talked), "the talk");
            Assert.True(player.Has(item));
        });
}
