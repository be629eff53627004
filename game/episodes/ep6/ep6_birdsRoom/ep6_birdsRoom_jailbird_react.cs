namespace Lantern.Graphs;

/// <summary>He takes back whichever cloth lies over this cage.</summary>
public sealed class ep6_birdsRoom_jailbird_react : Graph
{
    public required SceneObject INSPECTABLE_SCENEOBJECT;
    public required SceneObject GRAPHIC_TO_UNCOVER;
    public required SceneObject CMB_JAILBIRD;

    public ep6_birdsRoom_jailbird_react() => OnReact(Uncover);

    async Chain Uncover()
    {
        CutsceneStart();
        await PlayCharacterCustomAnimation("", "ReachesUp");
        DisableObject(Self);
        await PlaySoundToEnd("SFX_CLOTH");
        EnableObject(INSPECTABLE_SCENEOBJECT);
        _ = SetState(GRAPHIC_TO_UNCOVER, "Uncovered");
        await PlayCharacterCustomAnimation("", "LowersHand");
        TakeBack("INV_CLOTH", "WHICH_HAS_CLOTH1");
        TakeBack("INV_CLOTH2", "WHICH_HAS_CLOTH2");
        CutsceneEnd();
        ReactDone();
    }

    void TakeBack([Names(Named.Item)] string cloth, string place)
    {
        if (!FlagStringCheck(place, CMB_JAILBIRD.Name))
            return;
        InventoryAddItem(cloth);
        FlagStringSet(place, "");
    }
}
