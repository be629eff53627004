namespace Lantern.Graphs;

/// <summary>The man comes, holds out his hand, and the dream is over.</summary>
public abstract class DreamEnding : Graph
{
    public required SceneObject Waypoint1;
    public required SceneObject Waypoint2;

    protected async Chain ManComes()
    {
        _ = SetAnimatorState("GFX_LONG_SHADOW", "Comes");
        _ = PlayCharacterCustomAnimation("", "ShrinksBack");
        await PlaySoundToEnd("SFX_SINISTERMAN_APROACH");
        await MoveCharacter("SinisterMan", Waypoint1);
        await MoveCharacter("SinisterMan", Waypoint2);
        await PlayCharacterCustomAnimation("SinisterMan", "Hand-left");
        await ShowTitleUI("WAKENIGHT_TXT_5");
        await Delay(2);
        await ShowTitleUI("WAKENIGHT_TXT_6");
        PlaySong("SILENCE", loop: false);
        await FadeOut(0);
        await Delay(2);
        await ShowTitleUI("WAKENIGHT_TXT_7");
        await Delay(2);
        LoadRoom("ep5_wakeup", fadeOut: false);
    }
}
