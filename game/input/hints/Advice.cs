using System.Numerics;
using static Lantern.GameManager;

namespace Lantern;

/// <summary>Tells what nothing in the rooms tells, when it first helps, and once for good. The game goes on meanwhile.</summary>
sealed class Advice : Behaviour
{
    const float Seconds = 7;

    /// <summary>In world units: a third of a screen and more. Shorter ways are no trouble.</summary>
    const float LongWay = 6;

    /// <summary>A second press comes within that, and then there is nothing to tell.</summary>
    const float SecondsToHurry = .6f;

    /// <summary>How long he has been on his way to a door that a second press would shorten.</summary>
    float secondsToDoor;

    /// <summary>Until he goes through it: beyond, "this door" would be another.</summary>
    bool isTellingOfDoor;

    /// <summary>The episode in which it was seen to: it need not be asked in every frame.</summary>
    string? toldOfDragging;

    static LogicManager Logic => Instance.Logic;

    /// <summary>However often it is tried on the room.</summary>
    internal static void TellOfLens() => Say("HINT_LENS");

    protected override void Update()
    {
        if (!Instance.Ready)
            return;
        if (isTellingOfDoor && Instance.GameUI.FaderVisible)
            FallSilent();
        if (Instance.WaitingForFinishFade)
            return;
        if (Logic.CurrentInventoryItemCombining is { IsLens: true })
            Tell("HINT_LENS", "TOLD_OF_THE_LENS");
        if (Logic.CurrentState != LogicManager.LogicStates.Interactive)
            return;
        secondsToDoor = IsOnLongWayToDoor ? secondsToDoor + World.Current.Step : 0;
        if (Logic.IsInHaste)
            IsNew("TOLD_OF_DOORS");
        else if (secondsToDoor > SecondsToHurry)
            isTellingOfDoor |= Tell("HINT_DOOR", "TOLD_OF_DOORS");
        else if (Controller.CurrentInputMode == InputMode.Touch && SeesWhatHeFound && toldOfDragging != Instance.CurrentEpisodePrefix)
            TellOfDragging();
    }

    /// <summary>Once in each season: years may lie between.</summary>
    void TellOfDragging()
    {
        toldOfDragging = Instance.CurrentEpisodePrefix;
        Tell("HINT_DRAG", "TOLD_OF_DRAGGING" + Season.Of(toldOfDragging.ToUpperInvariant()).Suffix.ToUpperInvariant());
    }

    /// <summary>Besides the lens, which everybody has from the start. A map has no bar.</summary>
    static bool SeesWhatHeFound => Instance.Inventory.ItemsInInvetory[1] != null && Instance.GameUI.State == UIManager.InventoryStates.Inventory;

    static bool IsOnLongWayToDoor =>
        Logic.IsOnWayOut || Logic.PendingDoorClosed is { IsLocked: false } || (Logic.PendingDoorOpen is { GoneThrough: true } door && IsFar(door));

    static bool IsFar(Door door) =>
        Logic.PlayerCharacter.OrNull() is { } player && Vector2.Distance(new(player.Object.Position.X, player.Object.Position.Y), door.RallyPosition) > LongWay;

    void FallSilent()
    {
        isTellingOfDoor = false;
        TakeBack();
    }

    /// <summary>What comes now would belie it.</summary>
    internal static void TakeBack()
    {
        if (World.Current.Find<FrameCC>() is { IsAnnouncing: true } told)
            told.Hide();
    }

    /// <summary>Whether he had not been told before.</summary>
    static bool Tell(string term, string statistic)
    {
        if (!IsNew(statistic))
            return false;
        Say(term);
        return true;
    }

    /// <summary>Whether he did not know it yet; from now on he does.</summary>
    static bool IsNew(string statistic)
    {
        if (Instance.Stats.GetStatBool(statistic))
            return false;
        Instance.Stats.SetStatBool(statistic, true);
        Instance.Savegame.SaveStats();
        return true;
    }

    static void Say(string term) => World.Current.Find<FrameCC>()?.Announce(Instance.Locazalization.Localize(term), Seconds);
}
