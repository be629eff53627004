/*
 * Splits one draw into three bands that meet without overlap, so exactly one flag is true. A lot
 * of 0.5 sets the second and clears the others before the dialogue resumes.
 */
namespace Lantern.Graphs;

/// <summary>Draws which of three things he says next.</summary>
public sealed class ep5_insect_patient_dlg_random_phrase : Graph
{
    public ep5_insect_patient_dlg_random_phrase() => OnCustomEvent("INSECT PATIENT CUSTOM PHRASE", Draw);

    async Chain Draw()
    {
        var lot = RandomFloat(0, 1);
        FlagBoolSet("ep5_insect_patient_random_phrase_1", lot >= 0.66f);
        FlagBoolSet("ep5_insect_patient_random_phrase_2", lot is >= 0.33f and < 0.66f);
        FlagBoolSet("ep5_insect_patient_random_phrase_3", lot < 0.33f);
        DialogResume();
    }
}
