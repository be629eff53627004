namespace Lantern;

/// <summary>Brings up a scene's own cover where the interface has none.</summary>
public sealed class FadeActivator : Behaviour
{
    protected override void Start()
    {
        if (World.Current.Find("/Fade") == null)
            Object.Children.FirstOrDefault()?.Active = true;
    }
}
