namespace Lantern;

// The size of the picture, and of the texts in it.
public sealed partial class GameManager
{
    const int UPDATECYCLES_PENDING_CHANGES = 5;
    const float WidestPicture = 16 / 9f;

    bool updateResFirstTime;

    /// <summary>A new size takes a few frames to settle.</summary>
    int pendingUpdateAfterResChange;

    public event GameManagerParamEvent? OnGUIStyleSet;

    /// <summary>As it was last seen.</summary>
    public bool IsFullscreen { get; private set; }

    /// <summary>Where the picture lies on a screen that is wider.</summary>
    public Viewport CameraRect { get; private set; } = Viewport.Whole;

    /// <summary>After the player has switched between window and full screen.</summary>
    public void UpdateResolution()
    {
        IsFullscreen = Screen.FullScreen;
        GameUI.UpdateStylesForResolution();
    }

    public void DebugChangeRes() => applyBestFSRes();

    /// <summary>The size that world texts have in the font in use.</summary>
    public float GetCurrentFontScale() => GameUI.StartupFontSize * (GameUI.DyslexiaFontEnabled ? GameUI.FontScaleDyslexic : GameUI.FontScaleRegular);

    public float GetCurrentLineSpacing() => GameUI.DyslexiaFontEnabled ? GameUI.FontLineSpacingDyslexic : 1;

    public void InvokeStyleSet() => OnGUIStyleSet?.Invoke(new OnGUIParams(GetCurrentFontScale(), GetCurrentLineSpacing()));

    /// <summary>A browser switches to full screen and back without telling.</summary>
    void updateResolution()
    {
        if (!updateResFirstTime)
            IsFullscreen = Screen.FullScreen;
        updateResFirstTime = true;
        if (Screen.FullScreen != IsFullscreen)
        {
            IsFullscreen = Screen.FullScreen;
            if (IsFullscreen)
                applyBestFSRes();
            else
                pendingUpdateAfterResChange = UPDATECYCLES_PENDING_CHANGES;
        }
        if (pendingUpdateAfterResChange > 0 && --pendingUpdateAfterResChange == 0)
            UpdateAfterResChange();
    }

    void applyBestFSRes()
    {
        if (Screen.Resolutions is not [.., var (width, height)])
            return;
        Screen.SetResolution(width, height, full: true);
        var excess = (float)width / height / WidestPicture;
        CameraRect = excess > 1 ? new((1 - 1 / excess) / 2, 0, 1 / excess, 1) : Viewport.Whole;
        pendingUpdateAfterResChange = UPDATECYCLES_PENDING_CHANGES;
    }

    void UpdateAfterResChange()
    {
        if (Camera.Main is { } camera)
        {
            camera.Viewport = CameraRect;
            camera.Get<RoomCamera>()?.PrecalcBounds();
        }
        GameUI.UpdateStylesForResolution();
    }

    /// <summary>How texts in the world are set.</summary>
    public readonly record struct OnGUIParams(float FontSize, float LineSpacing);
}
