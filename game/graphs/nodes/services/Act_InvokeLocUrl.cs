namespace Lantern.Graphs;

/// <summary>Asks the host page for the address of a translation; it answers through the room.</summary>
[Palette("_QEV/Util", "Invoke Loc URL")]
public sealed class Act_InvokeLocUrl : GraphLogic
{
    public bool Out => true;

    public void In()
    {
        try
        {
            World.Current.Machine.CallHostPage("InjectLocURL");
        }
        catch (Exception)
        {
            // a page that does not know the call has no translation
        }
    }
}
