namespace Lantern;

/// <summary>What lies over what. The cover of the room is in the middle: whatever must be read in the dark lies over it.</summary>
public static class UiLayers
{
    public const int Menus = 0;
    public const int FloatingTexts = 10;
    public const int Bar = 20;
    public const int FullImage = 30;

    /// <summary>Texts of a room that go dark with it.</summary>
    public const int ViewTexts = 35;
    public const int PauseButton = 40;
    public const int Cover = 50;

    /// <summary>Texts of a room that are told while the screen is dark.</summary>
    public const int RoomTexts = 60;
    public const int Titles = 70;
    public const int Papers = 80;
    public const int Speech = 90;
    public const int Captions = 100;
    public const int Pause = 110;
    public const int Options = 120;
    public const int Questions = 130;
    public const int Saving = 140;
}
