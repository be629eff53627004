using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Lantern;

/// <summary>The pointer: finds what lies under it, shows the cursor that fits, and hands on what is tapped.</summary>
public sealed partial class InputManager
{
    public enum CursorModes
    {
        /// <summary>No cursor; a tap means the same wherever it falls.</summary>
        None,

        /// <summary>Things, doors and people can be picked.</summary>
        Normal,

        /// <summary>An item is held, and picks what it could be used on.</summary>
        Inventory,

        /// <summary>A cursor that picks nothing.</summary>
        CrossOnly,

        /// <summary>Says that something was tried in vain.</summary>
        Invalid,

        /// <summary>Whoever set it draws it, and takes the taps.</summary>
        Custom,
    }

    /// <summary>Where everything lies that can be picked.</summary>
    public const string InteractiveElementsLayer = "Interactive";
    public const int MaxOverlapingColliders = 3;

    /// <summary>The square of the player's reach, in world units.</summary>
    public const float FAR_OBJECTS_DISTANCE = 15;

    InputManagerFilter distanceFilter = null!;
    InputManagerFilter currentFilter = null!;
    CustomInteractive? previousCustomInt;

    public CursorModes CurrentCursorMode { get; private set; }

    /// <summary>Where the pointer was last looked for.</summary>
    public Vector3 LastPosition { get; private set; }

    /// <summary>Set to none, it is the player's reach again.</summary>
    [AllowNull]
    public InputManagerFilter CurrentFilter
    {
        get => currentFilter;
        set => currentFilter = value ?? distanceFilter;
    }

    static GameManager Game => GameManager.Instance;

    static UIManager UI => Game.GameUI;

    static InventoryItem? HeldItem => Game.Logic.CurrentInventoryItemCombining;

    public void Initialize() => currentFilter = distanceFilter = new CustomInputManagerFilter(isNearFromPlayer);

    public void SetCursorMode(CursorModes cursorMode)
    {
        CurrentCursorMode = cursorMode;
        UpdateCursor(LastPosition);
    }

    public void StartCombinationMode(InventoryItem item)
    {
        (customCursorTexture, customCursorHighlightTexture) = item.CurrentCursors;
        SetCursorMode(CursorModes.Inventory);
    }

    /// <summary>Once a frame, and whenever the mode changes.</summary>
    public void UpdateCursor(Vector3 position)
    {
        LastPosition = currCursorPosition = position;
        if (CurrentCursorMode == CursorModes.Custom)
            return;
        cursorVisible = CurrentCursorMode != CursorModes.None;
        currentCursorTexture = CurrentCursorMode switch
        {
            CursorModes.Normal when ItemUnder(position) is { } item => setCursorForItem(item),
            CursorModes.Normal => setCursorForObjectFound_Normal(filterObjectUnderCursor_Normal(position)),
            CursorModes.Inventory => setCursorForObjectFound_Inventory(filterObjectUnderCursor_Inventory(position)),
            CursorModes.CrossOnly => txtCursorNormal,
            CursorModes.Invalid => txtCursorInvalid,
            _ => currentCursorTexture,
        };
    }

    /// <summary>Screen pixels, from the lower left.</summary>
    public void DoTap(Vector3 position)
    {
        if (UI.PauseRecentlyShowedUp || Camera.Main is not { } camera || CurrentCursorMode == CursorModes.Custom)
            return;
        var target = CurrentCursorMode switch
        {
            CursorModes.Normal => filterObjectUnderCursor_Normal(position).First,
            CursorModes.Inventory => filterObjectUnderCursor_Inventory(position) ?? UI.CurrentIventoryItemSelected,
            // while a door opens: where it was tapped before, or where the view has brought it
            CursorModes.None => DoorTappedAt(position) ?? PickWithin(position, 0).Door,
            _ => null,
        };
        tapped = (target as Door, position);
        TappedBeyondReach = target == null ? BeyondReach(position) : null;
        Game.Logic.ProcessTap(position, new(camera.ScreenToWorld(new(position.X, position.Y)), 0), target);
    }

    /// <summary>Puts down what is held.</summary>
    public void DoCancelTap(Vector3 position) => Game.Logic.ProcessCancelTap(position, default, null);

    static InventoryItem? ItemUnder(Vector3 position) => UI.IsClickInInventoryArea(position) ? UI.CurrentIventoryItemSelected : null;

    static bool isNearFromPlayer(Behaviour obj) => !isFarFromPlayer(obj);

    static bool isFarFromPlayer(Behaviour obj) =>
        Game.Logic.PlayerCharacter.OrNull() is { } player && Vector3.DistanceSquared(obj.Object.Position, player.Object.Position) > FAR_OBJECTS_DISTANCE;
}
