/*
 * Decides what a touch of the gramophone does from flags, so its progress does not depend on this
 * graph staying alive. GRAMOPHONE_OUTPUT picks the action in Touch, and GRAMOPHONE_SWITCH_ON picks
 * the record that SwitchOn starts. SOUND_CRY and SOUND_LAUGH tell which loop is running; SwitchOff
 * reads the latter to stop the right one, and ep3_room_bathroom reads both to resume it.
 */
namespace Lantern.Graphs;

/// <summary>Off, tears, off, laughter, off, tears, off: and then the gramophone plays a record that is not there.</summary>
public sealed class ep3_bathroom_gramophone_react : Graph
{
    // what "GRAMOPHONE_OUTPUT" holds
    const int Playing = 1;
    const int Silent = 2;
    const int SecretIsNext = 3;
    const int SecretHeard = 4;

    // what "GRAMOPHONE_SWITCH_ON" holds
    const int TearsAreNext = 1;
    const int LaughterIsNext = 2;

    public ep3_bathroom_gramophone_react() => OnReact(Touch);

    async Chain Touch()
    {
        // Set before the switch reads it, so the very first touch goes to SwitchOff.
        if (Once("first_time_gramophone"))
            FlagNumberSet("GRAMOPHONE_OUTPUT", Playing);
        CutsceneStart();
        // The flag comes back as a float and is rounded before it is compared. Playing has no case
        // of its own and falls to the last one, as would an unknown value.
        await (
            (int)MathF.Round(FlagNumberGet("GRAMOPHONE_OUTPUT")) switch
            {
                Silent => SwitchOn(),
                SecretIsNext => PlaySecret(),
                SecretHeard => Think("SCN_GRAMOPHONE_DONE"),
                _ => SwitchOff(),
            }
        );
        CutsceneEnd();
        ReactDone();
    }

    async Chain SwitchOff()
    {
        await MoveNeedle("FX_GRAM_END");
        DisableObject("gfx_Record_Plays");
        if (FlagBoolCheck("SOUND_LAUGH"))
        {
            StopSound("FX_GRAM_LOOP1");
            FlagBoolSet("SOUND_LAUGH", false);
            FlagNumberSet("GRAMOPHONE_OUTPUT", Silent);
        }
        else
        {
            StopSound("FX_GRAM_LOOP2");
            FlagBoolSet("SOUND_CRY", false);
            // Only the end of the tears can lead to the secret. After the first tears SOUND_SECRET
            // is not yet set and the result is Silent; after the second it is SecretIsNext.
            FlagNumberSet("GRAMOPHONE_OUTPUT", FlagBoolCheck("SOUND_SECRET") ? SecretIsNext : Silent);
        }
    }

    async Chain SwitchOn()
    {
        await MoveNeedle("FX_GRAM_START");
        EnableObject("gfx_Record_Plays");
        // Settles the first record. PlayTears then sets the flag to the laughter, and from there
        // the two alternate.
        if (Once("first_time_gramophone_switch_on"))
            FlagNumberSet("GRAMOPHONE_SWITCH_ON", TearsAreNext);
        if (MathF.Round(FlagNumberGet("GRAMOPHONE_SWITCH_ON")) == LaughterIsNext)
            PlayLaughter();
        else
            PlayTears();
        FlagNumberSet("GRAMOPHONE_OUTPUT", Playing);
    }

    void PlayTears()
    {
        PlaySound("FX_GRAM_LOOP2", loop: true);
        FlagBoolSet("SOUND_CRY", true);
        // Once is true only the first time, so the first tears pass by and the second set
        // SOUND_SECRET.
        if (!Once("first_time_gramophone_crying_sound"))
            FlagBoolSet("SOUND_SECRET", true);
        FlagNumberSet("GRAMOPHONE_SWITCH_ON", LaughterIsNext);
    }

    static void PlayLaughter()
    {
        PlaySound("FX_GRAM_LOOP1", loop: true);
        FlagBoolSet("SOUND_LAUGH", true);
        FlagNumberSet("GRAMOPHONE_SWITCH_ON", TearsAreNext);
    }

    async Chain PlaySecret()
    {
        await PlayCharacterAnimation("Varaza", PickPing);
        // Not awaited: the hand draws back while the needle is heard.
        _ = PlayCharacterAnimation("Varaza", PickPong);
        await PlaySoundToEnd("FX_GRAM_START");
        EnableObject("gfx_Record_Plays");
        // Not awaited, so that the face whispers while the secret record plays.
        _ = SetAnimatorState("gfx_Face_In_Steam", "Whispers");
        await PlaySoundToEnd("FX_GRAM_SECRET");
        DisableObject("gfx_Record_Plays");
        await PlaySoundToEnd("FX_GRAM_END");
        SecretFound("SECRET_3_4");
        // No way leads out of this state: from now on a touch brings only the thought.
        FlagNumberSet("GRAMOPHONE_OUTPUT", SecretHeard);
        await Think("SCN_GRAMOPHONE_DONE");
    }

    /// <summary>
    /// The sound starts when the hand has reached out and is not waited for. The caller goes on
    /// once the hand is back, and only then changes picture and loop.
    /// </summary>
    async Chain MoveNeedle([Names(Named.Sound)] string sound)
    {
        await PlayCharacterAnimation("Varaza", PickPing);
        PlaySound(sound);
        await PlayCharacterAnimation("Varaza", PickPong);
    }
}
