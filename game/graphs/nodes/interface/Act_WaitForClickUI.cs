namespace Lantern.Graphs;

/// <summary>Waits for a tap anywhere, without taking it from others. Taps on the pause frame don't count.</summary>
[Palette("_QEV/Scene", "UI Wait for click")]
public sealed class Act_WaitForClickUI : LatentNode
{
    public event GraphEventHandler? Finished;

    public bool Out => true;

    public void In()
    {
        // the input hub outlives the room
        if (World.Current.Find<Controller>() is { } controller)
            controller.StartRoutine(Wait(controller, World.Current.Find<FramePause>()));
    }

    IEnumerator<Wait?> Wait(Controller controller, FramePause? pause)
    {
        controller.TapWaiters++;
        while (!controller.Tap() || IsForPause(pause))
            yield return Platform.Wait.Frame;
        controller.TapWaiters--;
        Finish(Finished);
    }

    static bool IsForPause(FramePause? pause) =>
        GameManager.Instance.CanPause && (GameManager.Instance.Logic.IsPaused || pause.OrNull()?.RecentlyPaused == true);
}
