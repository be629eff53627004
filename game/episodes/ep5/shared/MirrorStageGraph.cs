namespace Lantern.Graphs;

/// <summary>A deed after which the man behind the mirror has moved.</summary>
public abstract class MirrorStageGraph : Graph
{
    protected static void AdvanceMirrorPatient(string stage)
    {
        if (FlagBoolCheck("MIRROR_PATIENT_WATCHED"))
            FlagBoolSet("MIRROR_PATIENT_TEXT_REVISITED", true);
        FlagStringSet("MIRROR_PATIENT_STATE", stage);
    }
}
