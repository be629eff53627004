namespace Lantern.Graphs;

/// <summary>He takes the needle, and the way down opens.</summary>
public sealed class ep4_tower_safebox_2_react : Graph
{
    public ep4_tower_safebox_2_react() => OnReact(Take);

    async Chain Take()
    {
        CutsceneStart();
        await PlayCharacterAnimation("Varaza", PickPing);
        InventoryAddItem("INV_NEEDLE");
        _ = SetAnimatorState("INT_SAFEBOX_2", "IsTaken");
        _ = PlayCharacterAnimation("Varaza", PickPong, backToIdle: true);
        StopSong(0);
        PlaySound("FX_BASEMENT_SOUND");
        _ = SetAnimatorState("GFX_WAY_DOWN", "Opens");
        await Delay(1.5f);
        await Think("CTS_SAFEBOX_NEEDLE");
        Nested<ep4_music_control_4>().In();
        DisableObject("INT_SAFEBOX_2");
        EnableObjects("INT_SAFEBOX_3", "DOOR_TOWER_FINALROOM");
        _ = SetAnimatorState("GFX_WAY_DOWN", "IsCovered");
        CutsceneEnd();
        ReactDone();
    }
}
