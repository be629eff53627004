namespace Lantern;

/// <summary>A button that says nothing is not there.</summary>
public sealed class ButtonBackground : Behaviour
{
    Label? text;

    protected override void OnEnable() => text = Object.Child("text")?.Get<Label>();

    protected override void Update()
    {
        if (text is { Text: "" })
            Object.Active = false;
    }
}
