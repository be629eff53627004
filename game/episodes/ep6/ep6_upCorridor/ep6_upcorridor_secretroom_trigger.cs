namespace Lantern.Graphs;

/// <summary>He sees the door that was not there.</summary>
public sealed class ep6_upcorridor_secretroom_trigger : Graph
{
    public ep6_upcorridor_secretroom_trigger() => OnCustomEvent("OnPlayerEnter", Notice);

    async Chain Notice()
    {
        var errand = Errand;
        CutsceneStart();
        AbortMovement();
        LogicClearPendants();
        PlaySound("SFX_SECRET_DOOR_OPENED");
        CharacterLookAtDirection("", Left);
        await Think("SECRET_ROOM_APPEARS");
        DisableObject("secret_room_trigger");
        CutsceneEnd();
        GoOnTo(errand);
    }
}
