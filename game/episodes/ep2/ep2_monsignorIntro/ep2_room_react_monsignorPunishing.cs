/*
 * Plays one stroke for each use, and lets INTRO_PRAYER_EP2 decide what follows it. PrayOn raises
 * the count and hands control back for the next tap, while BreakOff ends the room.
 */
namespace Lantern.Graphs;

/// <summary>Three strokes, one for each tap. Two are followed by a prayer; the last by all of the Amen that he dares.</summary>
public sealed class ep2_room_react_monsignorPunishing : Graph
{
    public ep2_room_react_monsignorPunishing() => OnReact(Strike);

    async Chain Strike()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("MonsignorNoClothes", "RaisesWhip");
        // Not awaited, so that the sound chosen below falls 0.28 s into the blow.
        _ = PlayCharacterCustomAnimation("MonsignorNoClothes", "Punishing");
        await Delay(0.28f);
        // The shrine leaves the count at 4. The first stroke makes it 5 and the second 6, and so
        // the third falls through to BreakOff.
        await (
            FlagNumberGet("INTRO_PRAYER_EP2") switch
            {
                4 => PrayOn("FX_ROOM_MONSIGNOR_INTRO_SLAP1", "INTRO_PRAYER_5", 5),
                5 => PrayOn("FX_ROOM_MONSIGNOR_INTRO_SLAP2", "INTRO_PRAYER_6", 6),
                _ => BreakOff(),
            }
        );
    }

    async Chain PrayOn([Names(Named.Sound)] string stroke, [Names(Named.Title)] string prayer, int count)
    {
        PlaySound(stroke);
        // The screen goes black at once with the stroke, and he is put back into his idle pose
        // before it clears.
        _ = FadeOut(0);
        await ShowTitleUI(prayer);
        FlagNumberSet("INTRO_PRAYER_EP2", count);
        _ = PlayCharacterCustomAnimation("MonsignorNoClothes", "PunishingIdle");
        await FadeIn(0.3f);
        CutsceneEnd();
        ReactDone();
    }

    async Chain BreakOff()
    {
        PlaySound("FX_ROOM_MONSIGNOR_INTRO_SLAP3");
        StopSong(0);
        EnableObject("gfx_amen");
        await Delay(1.5f);
        LoadRoom("ep2_opening", fadeOut: true);
    }
}
