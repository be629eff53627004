/*
 * Tells the narration line by line inside a cutscene, pausing after the first three, and then
 * loads the cemetery.
 */
namespace Lantern.Graphs;

public sealed class ep7_room_pendulum : NarrationGraph
{
    public required SceneObject FT_PENDULUM;
    public float INITIAL_DELAY = 1;
    public float NORMAL_DELAY = .5f;

    protected override async Chain Narrate()
    {
        await FadeOut(0);
        ShowInventory(false);
        await Delay(2);
        CutsceneStart();
        await FadeIn(.5f);
        await Delay(INITIAL_DELAY);
        foreach (var text in new[] { "FT_PENDULUM_2", "FT_PENDULUM_3", "FT_PENDULUM_5" })
        {
            await Tell(FT_PENDULUM, text);
            await Delay(NORMAL_DELAY);
        }
        await Tell(FT_PENDULUM, "FT_PENDULUM_6");
        // Awaited, so the matte has finished its change of colour before the last line is told.
        await ChangeSpriteRendererColor("GFX_BLACKMATTE_PENDULUM", Color.White, 1.5f);
        await Tell(FT_PENDULUM, "FT_PENDULUM_7");
        CutsceneEnd();
        LoadRoom("ep7_cemetery", fadeOut: true);
    }
}
