using System.Numerics;
using static Lantern.InteractiveObject;

namespace Lantern;

// The cursor's pictures.
public sealed partial class InputManager
{
    Texture2D? txtCursorNormal;
    Texture2D? txtCursorDoor;
    Texture2D? txtCursorFastTravel;
    Texture2D? txtCursorInvalid;
    Texture2D? txtCursorHand;
    Texture2D? txtCursorInspect;
    Texture2D? txtCursorDialog;

    /// <summary>Joins a finger with the cursor above it.</summary>
    Texture2D? mobileAddendum;

    /// <summary>Of the item that is held, and the same over what it could be used on.</summary>
    Texture2D? customCursorTexture;
    Texture2D? customCursorHighlightTexture;

    Texture2D? currentCursorTexture;
    Vector3 currCursorPosition;
    bool cursorVisible;

    public void SetCursorTextures(
        Texture2D normal,
        Texture2D door,
        Texture2D fastTravel,
        Texture2D invalid,
        Texture2D hand,
        Texture2D handClicked,
        Texture2D inspect,
        Texture2D dialog,
        Texture2D mobileAddendum
    )
    {
        (txtCursorNormal, txtCursorDoor, txtCursorFastTravel, txtCursorInvalid) = (normal, door, fastTravel, invalid);
        (txtCursorHand, txtCursorInspect, txtCursorDialog, this.mobileAddendum) = (hand, inspect, dialog, mobileAddendum);
    }

    public void UpdateNormalCursor(Texture2D normal) => currentCursorTexture = txtCursorNormal = normal;

    /// <summary>It stays until the next change; in the custom mode nothing changes it.</summary>
    public void SetCursorTexture(Texture2D newTexture) => currentCursorTexture = newTexture;

    Texture2D? setCursorForItem(InventoryItem item)
    {
        Enter(null);
        return item.CustomHandCursor ?? txtCursorHand;
    }

    Texture2D? setCursorForObjectFound_Normal(Picks picks)
    {
        var custom = picks.Thing != null || picks.Door != null ? picks.Custom : null;
        Enter(custom);
        if (picks.Actor != null)
            return txtCursorDialog;
        if (custom != null)
            return custom.CursorHighlight;
        return picks switch
        {
            _ when ((Usable?)picks.Door ?? picks.Thing) is { } way && Game.Logic.LeavesAtOnceBy(way) => txtCursorFastTravel,
            { Door.IsClosed: true } => txtCursorHand,
            { Door: not null } => txtCursorDoor,
            { Thing.InteractiveState: InteractiveStates.Inspect } => txtCursorInspect,
            { Thing: { InteractiveState: InteractiveStates.React, LeadsTo: not "" } } => txtCursorDoor,
            { Thing.InteractiveState: InteractiveStates.React } => txtCursorHand,
            _ => txtCursorNormal,
        };
    }

    Texture2D? setCursorForObjectFound_Inventory(Behaviour? target) =>
        target != null || UI.CurrentIventoryItemSelected != null ? customCursorHighlightTexture : customCursorTexture;

    void Enter(CustomInteractive? custom)
    {
        if (previousCustomInt != custom)
            previousCustomInt.OrNull()?.Exit();
        custom?.Enter();
        previousCustomInt = custom;
    }
}
