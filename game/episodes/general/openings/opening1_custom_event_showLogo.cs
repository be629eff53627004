/*
 * Enables its own object on the SHOW event that carries the object's name, and disables it on the
 * HIDE one.
 */
namespace Lantern.Graphs;

public sealed class opening1_custom_event_showLogo : SlideStep
{
    public opening1_custom_event_showLogo()
    {
        OnShow(Appear);
        OnHide(Vanish);
    }

    async Chain Appear() => EnableObject(Self);

    async Chain Vanish() => DisableObject(Self);
}
