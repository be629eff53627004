/*
 * Counts trodden beetles in a flag that all four share. Up to the seventh, Hop moves the beetle
 * elsewhere; at the eighth, Secret clears the floor and the count, then plays the dialogue and
 * records the secret.
 */
namespace Lantern.Graphs;

/// <summary>A beetle that is trodden on turns up elsewhere. The eighth in one visit is a secret.</summary>
public sealed class ep5_genericroom_bug_secret_trigger : Graph
{
    static readonly string[] bugs = ["Bug_1", "Bug_2", "Bug_3", "Bug_4"];

    public ep5_genericroom_bug_secret_trigger() => OnTrigger(enter: _ => Crunch());

    async Chain Crunch()
    {
        PlaySound("SFX_BUG_CRUNCH");
        var count = FlagNumberGet("BUGS_STEPPED_COUNT") + 1;
        FlagNumberSet("BUGS_STEPPED_COUNT", count);
        if (count >= 8)
            await Secret();
        else
            Hop();
    }

    void Hop()
    {
        var own = Array.IndexOf(bugs, Self.Name);
        // An offset of 1 to 3 on four places can never lead back to the same beetle. Bug_4 has
        // index 3, so an offset of 1 gives 4 % 4 + 1, which is Bug_1.
        EnableObject("Bug_" + ((own + RandomInt(1, 3)) % 4 + 1));
        DisableObject(Self);
    }

    async Chain Secret()
    {
        CutsceneStart();
        AbortMovement();
        DisableObjects(bugs);
        FlagNumberSet("BUGS_STEPPED_COUNT", 0);
        await Delay(0.25f);
        CharacterLookAt("Zizuvuraz", "ACT_INSECTS_PATIENT");
        await PlayDialog("ep5_insect_patient_secret");
        StatBoolSet("SECRET_02", true);
        CutsceneEnd();
    }
}
