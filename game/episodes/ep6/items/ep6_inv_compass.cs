using static Lantern.Ep6InvCompass;

namespace Lantern.Graphs;

/// <summary>Where the compass has led him, he digs.</summary>
public sealed class ep6_inv_compass : Graph
{
    [Names(Named.Thought)]
    public string BrokenPhrase = "";

    [Names(Named.Thought)]
    public string WorkingPhrase = "";

    [Names(Named.Thought)]
    public string CrazyPhrase = "";
    public required SceneObject Half2;

    public ep6_inv_compass()
    {
        OnInvInspect(Describe);
        OnCombine("CMB_BURIAL", Dig);
    }

    async Chain Describe()
    {
        CutsceneStart();
        await Think(
            CompassState switch
            {
                CompassStates.Working => WorkingPhrase,
                CompassStates.Crazy => CrazyPhrase,
                _ => BrokenPhrase,
            }
        );
        CutsceneEnd();
    }

    async Chain Dig()
    {
        CutsceneStart();
        await Think("BURIAL_COMPASS");
        _ = PlayCharacterAnimation("", Crouch);
        InventoryRemoveItem("INV_COMPASS");
        await Delay(.25f);
        await FadeOut(1);
        await PlaySoundToEnd("SFX_OPENING_BURIAL", Self);
        DisableObjects("INT_BURIAL", "GFX_GRAVE");
        EnableObject("INT_BURIAL2");
        await LookInside();
        await TakeHalf();
        await PlayCharacterAnimation("", RiseUp, backToIdle: true);
        CutsceneEnd();
    }

    async Chain LookInside()
    {
        EnableObject("graveyard_detail");
        await FadeIn(1);
        await Think("BURIAL1_REACT");
        await FadeOut(1);
        DisableObject("graveyard_detail");
        await FadeIn(1);
    }

    async Chain TakeHalf()
    {
        await Delay(.3f);
        InventoryAddItem("INV_HALF2");
        _ = FullImageShow(Half2);
        await Think("HALF1_FULLIMAGE_TEXT");
        _ = FullImageHide();
        await Delay(.3f);
    }
}
