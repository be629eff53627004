namespace Lantern.Graphs;

public sealed class ep7_school_desk_react : Graph
{
    [Names(Named.Thought, Needed = true)]
    public string Sentence = "";
    public float Pre_image_delay;
    public float Post_image_delay;
    public required SceneObject Sprite;

    public ep7_school_desk_react() => OnReact(Open);

    async Chain Open()
    {
        DisableObject(Self);
        EnableObject("INT_DESK2");
        ShowInventory(false);
        CutsceneStart();
        HoldUp(Sprite);
        HoldUp("GFX_SCREW_IN_DESK");
        PlaySound("SFX_DESK_OPEN");
        await Delay(Pre_image_delay);
        await Think(Sentence);
        InventoryAddItem("INV_SCREW");
        FlagBoolSet("SCREW_FOUND", true);
        ShowInventory(false);
        _ = PutAway("GFX_SCREW_IN_DESK");
        await PutAway(Sprite, after: Post_image_delay);
        ShowInventory(true);
        CutsceneEnd();
        ReactDone();
    }
}
