/*
 * Runs the hospital memory: the bedside talk, then the promise as a line of text, then next_room.
 * ShowBedside uncovers the scene by taking GFX_BLACK_MATE to clear, and covers it again at its
 * end, so ShowPromise plays over the cover.
 */
namespace Lantern.Graphs;

public sealed class ep8_room_f3Hospital : Graph
{
    static readonly Color gold = new(.7426471f, .7277339f, .2020437f);

    public required SceneObject Label;

    [Names(Named.Room, Needed = true)]
    public string next_room = "";

    public ep8_room_f3Hospital() => OnRoom(Awake, Start, ExitAtOnce, onOwnObject: true);

    async Chain Awake()
    {
        FadeColor(Color.White);
        // Holds the opening fade nearly still; Start puts a duration of 4 in its place before the
        // room is left.
        SetFadeDuration(99999);
        RoomAwakeDone();
    }

    async Chain Start()
    {
        ShowInventory(false);
        CutsceneStart();
        await FadeIn(2);
        await ShowBedside();
        await ShowPromise();
        FlagBoolSet("VARAZA_SHADOW3_DONE", true);
        CutsceneEnd();
        SetFadeDuration(4);
        FadeColor(Color.White);
        LoadRoom(next_room, fadeOut: true);
    }

    async Chain ShowBedside()
    {
        await Delay(3);
        await ChangeSpriteRendererColor("GFX_BLACK_MATE", Color.White with { A = 0 }, 3);
        await Delay(3);
        await PlayDialog("ep8_hospital");
        ShowInventory(false);
        await Delay(2);
        await ChangeSpriteRendererColor("GFX_BLACK_MATE", Color.White, 3);
    }

    async Chain ShowPromise()
    {
        await Delay(1);
        _ = ShowTextLabel(Label, "TEXT_FINAL", gold, 1.5f);
        await Delay(4);
        // The same text at no opacity: this fades the label out, and is awaited so that the flame
        // comes after it.
        await ShowTextLabel(Label, "TEXT_FINAL", gold with { A = 0 }, 1.5f);
        // The state lasts six seconds and only three are waited, so the flame still burns as the
        // room fades.
        _ = SetAnimatorState("GFX_LANTERN_TURNED_DOWN", "Burns");
        await Delay(3);
    }
}
