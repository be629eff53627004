namespace Lantern.Graphs;

/// <summary>A gate of the fog. Four right ones in a row lead through; a wrong one, or any without the map, leads back to the town.</summary>
public sealed class ep3_door_fog : Graph
{
    static readonly string[] laterRooms = ["ep3_fogCrows", "ep3_fogSea", "ep3_fogNothing"];

    /// <summary>The later rooms that are left after the first draw, and after the second.</summary>
    public List<string> Room_list_1 = [];
    public List<string> Room_list_2 = [];

    public ep3_door_fog()
    {
        OnDoorOpen(Judge);
        OnCustomEvent("FOG_WRONG_DOOR", SendBack);
        OnCustomEvent("FOG_RIGHT_DOOR", LeadOn);
    }

    async Chain Judge()
    {
        if (!InventoryHasObject("INV_SOUNDMAP") || !FlagStringCheck(GetIndexableName(Self), FlagStringGet("NEXT_RIGHT_SOUND")))
        {
            SendCustomEvent("FOG_WRONG_DOOR", toAll: true);
            return;
        }
        if (Once("FOG_FIRST"))
            FlagBoolSet("WIND_TO_CROWS", true);
        else if (Once("FOG_SECOND"))
            FlagBoolSet("CROWS_TO_SEA", true);
        else if (Once("FOG_THIRD"))
            FlagBoolSet("SEA_TO_SILENCE", true);
        else
            FlagBoolSet("SILENCE_TO_FINAL", true);
        SendCustomEvent("FOG_RIGHT_DOOR", toAll: true);
    }

    async Chain SendBack()
    {
        FlagBoolSet("VARAZA_LOST", true);
        FlagBoolSet("FOG_FIRST", false);
        FlagBoolSet("FOG_SECOND", false);
        FlagBoolSet("FOG_THIRD", false);
        FlagBoolSet("ACHIEVEMENT_FOG_FAILED", true);
        LoadRoom("ep3_fogEntrance", fadeOut: true);
    }

    /// <summary>All three gates of the room hear of it; the first of them takes the move.</summary>
    async Chain LeadOn()
    {
        if (TakeMove("WIND_TO_CROWS"))
        {
            FlagStringSet("ROOM_ALREADY_USED_1", RandomFrom(laterRooms));
            GoOn(FlagStringGet("ROOM_ALREADY_USED_1"), "FX_FOG_CROWS");
        }
        else if (TakeMove("CROWS_TO_SEA"))
        {
            Room_list_1 = [.. RemoveStringFromList(FlagStringGet("ROOM_ALREADY_USED_1"), laterRooms)];
            FlagStringSet("ROOM_ALREADY_USED_2", RandomFrom(Room_list_1));
            GoOn(FlagStringGet("ROOM_ALREADY_USED_2"), "FX_FOG_SEA");
        }
        else if (TakeMove("SEA_TO_SILENCE"))
        {
            Room_list_1 = [.. RemoveStringFromList(FlagStringGet("ROOM_ALREADY_USED_1"), laterRooms)];
            Room_list_2 = [.. RemoveStringFromList(FlagStringGet("ROOM_ALREADY_USED_2"), Room_list_1)];
            GoOn(Room_list_2[0], "FX_FOG_SILENCE");
        }
        else if (TakeMove("SILENCE_TO_FINAL"))
        {
            LoadRoom("ep3_fogFinal", fadeOut: true);
        }
    }

    static bool TakeMove([Names(Named.Asked)] string move)
    {
        if (!FlagBoolCheck(move))
            return false;
        FlagBoolSet(move, false);
        return true;
    }

    static void GoOn(string room, string rightSound)
    {
        FlagStringSet("NEXT_RIGHT_SOUND", rightSound);
        LoadRoom(room, fadeOut: true);
    }
}
