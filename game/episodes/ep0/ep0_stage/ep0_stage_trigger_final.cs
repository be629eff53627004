/*
 * Closes the prelude once the player enters the middle area. End takes control, puts him on the
 * sign, brings in the fog, shows the closing title on black, flashes the sign and grants the
 * achievement before loading the extras. The cutscene isn't ended here, since the room is left.
 */
namespace Lantern.Graphs;

/// <summary>He steps on the sign, the fog comes in, and the prelude is over.</summary>
public sealed class ep0_stage_trigger_final : Graph
{
    public required SceneObject Way_Point_Center;
    public required SceneObject WayPointCenter;
    public required SceneObject Chorus_Floating_Text;
    public float CHORUS_PHRASE_DURATION = 3.5f;
    public SceneObject? Symbol;

    public ep0_stage_trigger_final() => OnTriggerOnce(End);

    async Chain End()
    {
        CutsceneStart();
        await StandOnTheSign();
        await LetThemIn();
        await Delay(3);
        await ShowTitleUI("CHAPTER_CLOSE_PHRASE");
        await Delay(2);
        await FlashTheSign();
        await Delay(4);
        AchGrant(AchievementIds.ACHIEVEMENT_16);
        AchCheck(AchievementIds.ACHIEVEMENT_35);
        SwitchEpisode("General");
        LoadRoom("general_extras", fadeOut: false);
    }

    async Chain StandOnTheSign()
    {
        AbortMovement();
        await MoveCharacter("Unknown", Way_Point_Center);
        await PlayCharacterAnimation("", Idle, Orientation.NormalRight);
        // Sets him exactly on the point after the walk; the room passes the same point for both
        // fields.
        TeleportCharacter(Player, WayPointCenter);
        await Delay(2);
    }

    async Chain LetThemIn()
    {
        await SetState("SCN_CHORUS", "Chorus 4");
        await ShowFloatingText(Chorus_Floating_Text, "CHORUS_07", CHORUS_PHRASE_DURATION);
        PlaySound("SFX_FOG_NOISE");
        _ = SetState("SCN_FOGCOMPLETE", "FullFogOn");
        // The full fog takes 12 seconds to thicken, so 13 leaves it a second at full strength
        // before the cut to black.
        await Delay(13);
        PlaySong("SILENCE", loop: false);
        await FadeOut(0);
    }

    async Chain FlashTheSign()
    {
        await FadeIn(0);
        await ChangeSpriteRendererColor("symbol", Color.White, 0);
        await Delay(.1f);
        await FadeOut(0);
        _ = FullImageHide();
        // Not awaited: the afterglow pales over 4 seconds, which the delay of 4 in End covers.
        _ = SetAnimatorState("GFX_SIGN_AFTERWARDS", "Pales");
    }
}
