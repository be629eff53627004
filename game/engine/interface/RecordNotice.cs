namespace Lantern;

/// <summary>Tells the player what has become of his saved games, one thing after the other.</summary>
sealed class RecordNotice : Behaviour
{
    const float Seconds = 9;

    /// <summary>Until then the first scene has something to say in the same place.</summary>
    const float Overture = 5;

    /// <summary>So long he is left in peace about a disk that refuses everything.</summary>
    const float Silence = 300;

    float? told;
    Room? room;

    static GameManager Hub => GameManager.Instance;
    static UserFiles Files => World.Current.Machine.Files;

    protected override void Update()
    {
        if (!Hub.Ready || World.Current.RealTime < Overture)
            return;
        if (Files.HasFailedToRead)
            Hub.Tell("READING_FAILED");
        Files.HasFailedToRead = false;
        if (IsRefusalDue())
            Hub.Tell("SAVING_FAILED");
        if (Hub.Notices.Count > 0 && World.Current.Find<FrameCC>() is { IsAnnouncing: false } captions)
            captions.Announce(Hub.Locazalization.Localize(Hub.Notices.Dequeue()), Seconds);
    }

    /// <summary>At once, and whenever he comes out of a room after a longer silence and has lost something in it.</summary>
    bool IsRefusalDue()
    {
        var hasLeft = room != Hub.CurrentRoom;
        room = Hub.CurrentRoom;
        if (!Files.IsFailing)
            return false;
        var now = World.Current.RealTime;
        if (told != null && !(hasLeft && now - told > Silence && Hub.Savegame.IsLosing))
            return false;
        told = now;
        return true;
    }
}
