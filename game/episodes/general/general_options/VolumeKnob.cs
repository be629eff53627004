namespace Lantern;

/// <summary>Stands where its volume is, also before the first step and after the defaults have come back.</summary>
sealed class VolumeKnob : Behaviour
{
    public string Flag { get; set; } = "";

    protected override void Update()
    {
        if (GameManager.Instance.Ready)
            Object.LocalPosition = KO2_options_slider.PlaceOf((float)GameManager.Instance.Flags.GetFlagNumber(Flag));
    }
}
