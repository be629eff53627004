/*
 * Lights the fuse, lets the spark run, then plays the explosion over the dark and loads
 * ep6_opening without another fade.
 */
namespace Lantern.Graphs;

public sealed class ep6_coldOpen_fuse_react : Graph
{
    public ep6_coldOpen_fuse_react() => OnReact(Light);

    async Chain Light()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("", "LightFuse");
        PlaySound("SFX_FUSE_SPARK");
        _ = SetAnimatorState("GFX_SPARK", "Runs");
        // These 1.8 s and the fade of .6 s make 2.4 s, the length of the spark's run.
        await Delay(1.8f);
        await FadeOut(.6f);
        StopSong(1);
        await ShowTitleUI("FUSE_TEXT");
        _ = SetAnimatorState("GFX_BLAST", "Goes up");
        await PlaySoundToEnd("SFX_EXPLOSION");
        await Delay(2);
        CutsceneEnd();
        LoadRoom("ep6_opening", fadeOut: false);
    }
}
