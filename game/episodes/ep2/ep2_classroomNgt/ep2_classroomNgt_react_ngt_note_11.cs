namespace Lantern.Graphs;

/// <summary>The last page. When he looks up from it, the class is there.</summary>
public sealed class ep2_classroomNgt_react_ngt_note_11() : NightmareNote("NOTE11", "NOTE_2_16")
{
    protected override Chain AfterReading()
    {
        EnableAllChildren("Rabbits");
        if (Once("CLASSROOM_NGT_NOTE_11_READ"))
        {
            PlaySound("FX_ROOM_CLASSROOM_NGT_BELLS");
            PlaySound("FX_ROOM_CLASSROOM_NGT_BURDEN");
        }
        return Delay(0.25f);
    }
}
