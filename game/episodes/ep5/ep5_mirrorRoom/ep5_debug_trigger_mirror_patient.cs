namespace Lantern.Graphs;

[Unplaced("It would put the man behind the glass out of step with the story.", Room = typeof(Rooms.ep5_mirrorRoom))]
public sealed class ep5_debug_trigger_mirror_patient : Graph
{
    public string STATE = "";

    public ep5_debug_trigger_mirror_patient() => OnTrigger(enter: async _ => FlagStringSet("MIRROR_PATIENT_STATE", STATE));
}
