namespace Lantern.Graphs;

/// <summary>Something that upsets Vezir: the keeper comes to calm him, and forgets the mirror room's door.</summary>
public abstract class UpsetsVezir : Graph
{
    public required SceneObject wpGuardian;
    public required SceneObject Guardian_Spawn_After_Calm;

    protected async Chain CalmHim()
    {
        ShowInventory(false);
        await MoveCharacter("Guardian", wpGuardian);
        TeleportCharacter("Guardian", wpGuardian, Orientation.NormalLeft);
        _ = PlayCharacterCustomAnimation("Guardian", "OpenTheDoor");
        await SetState("SCN_STARINGPATIENT", "BeingCalm");
        _ = SetState("SCN_STARINGPATIENT", "Idle");
        await MoveCharacter("Guardian", Guardian_Spawn_After_Calm);
        DestroyCharacter("Guardian");
        await SpawnCharacter("GuardianAfterCalm", Guardian_Spawn_After_Calm, out var keeper);
        _ = PlayCharacterAnimation(keeper, Idle, Orientation.NormalLeft);
        FlagBoolSet("CTS_STARINGPATIENT_BEING_CALM", true);
        DisableObject("FAKE_DOOR_RECREATIONWARD_MIRRORROOM");
        EnableObject("DOOR_RECREATIONWARD_MIRRORROOM");
        ShowInventory(true);
    }
}
