namespace Lantern.Graphs;

/// <summary>In the close view the token drops into its hollow, and the fireplace opens.</summary>
public sealed class ep6_combo_ornament_fireplace : CloseLookGraph
{
    public AudioClip? stone_crack_sound;

    public ep6_combo_ornament_fireplace() => OnCombine("CMB_SECRET_ENTRANCE", Fit);

    protected override void HideWords() => DisableObject("GFX_FIREBACK");

    async Chain Fit()
    {
        CutsceneStart();
        await PlayCharacterAnimation("", Idle);
        InventoryRemoveItem("INV_ORNAMENT");
        await LookCloser("MazeDoorDetail");
        EnableObject("GFX_TOKEN");
        DisableAllChildren("SECRET_ENTRANCE");
        EnableObject("DOOR_CLIFFHOUSEINT_TUNNEL");
        DoorOpen("DOOR_CLIFFHOUSEINT_TUNNEL");
        await Delay(1);
        PlaySound("SFX_STONE_CRACK", clip: stone_crack_sound);
        EnableObject("FigureComplete");
        DisableObjects("MazeDoorDetail", "GFX_TOKEN");
        EnableObject("GFX_FIREBACK");
        await Delay(3);
        await StandBack("FigureComplete");
        await Delay(.5f);
        await Think("OPEN_ORNAMENT_FIREPLACE");
        CutsceneEnd();
    }
}
