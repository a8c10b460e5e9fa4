/*
 * Each entry, at the start or on return from a pause, restarts two routines. One reports the
 * notification that opened the program; the other waits until permission is granted, which has to
 * be asked for elsewhere, and then checks once a minute whether a rebuild is due. A due rebuild
 * runs as a third routine, which cancels, clears and recreates the reminders that the subclass
 * lists. The due time outlives re-entry, so switching back and forth does not bring a rebuild
 * forward.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;

namespace Harrowmint.Shared.Notifications;

/// <summary>
/// Keeps the reminders of a program that is in use ahead of it: every ten minutes all of them are put off anew. Also tells the trackers
/// when the program was opened from one.
/// </summary>
public abstract class NotificationsViewBase : Component
{
    private const float SCHEDULE_INTERVAL = 600, INITIAL_SCHEDULE_DELAY = 10;
    private const float LongestWaitForTracking = 60, Pause = .3f;
    private readonly HashSet<int> trackedIds = [];
    private Routine? clicks, scheduler, rebuild;
    private int incrementalId;
    private double nextScheduleAt;

    /// <summary>What to remind of, read anew each time.</summary>
    protected abstract IEnumerable<NotificationSchedule> notificationSchedules { get; }

    private static LocalNotificationsManager Manager => LocalNotificationsManager.instance;

    protected override void Started() => InitOnEnterGame();

    protected override void Paused(bool paused)
    {
        if (!paused) InitOnEnterGame();
    }

    private void InitOnEnterGame()
    {
        Log.Info("NotificationsView InitOnEnterGame");
        clicks?.Stop();
        clicks = Run(TrackClickCo());
        scheduler?.Stop();
        // The later time wins: with a rebuild due at 700, a return at 300 keeps 700, while a
        // return at 695 moves it to 705.
        nextScheduleAt = Math.Max(nextScheduleAt, World.Clock.UnscaledTime + INITIAL_SCHEDULE_DELAY);
        scheduler = Run(SchedulerCo());
    }

    private IEnumerator TrackClickCo()
    {
        if (Manager.GetNotificationDescriptorOnEnterGame() is not { } opened || trackedIds.Contains(opened.id)) yield break;
        Log.Info($"Clicked on notification {opened}");
        yield return SharedTracking.WaitForInitializedCo(LongestWaitForTracking);
        // The id is marked only here, after the wait, so a click that found no tracker in time can
        // be tried again on the next entry. Add returns false if the id was marked meanwhile,
        // which prevents a second report.
        if (SharedTracking.initialized && trackedIds.Add(opened.id)) SharedTracking.instance.TrackNotificationClick(opened.key);
    }

    private IEnumerator SchedulerCo()
    {
        yield return Wait.Until(() => Manager.permissionGranted);
        while (true)
        {
            if (World.Clock.UnscaledTime >= nextScheduleAt)
            {
                Log.Info("Scheduling notifications");
                nextScheduleAt = World.Clock.UnscaledTime + SCHEDULE_INTERVAL;
                // An older rebuild that is still running would go on adding its reminders after
                // the new one has cancelled.
                rebuild?.Stop();
                rebuild = Run(ScheduleAllCo());
            }
            yield return Wait.Seconds(SCHEDULE_INTERVAL / 10);
        }
    }

    /// <summary>Spread over time, since the system may be slow to answer.</summary>
    private IEnumerator ScheduleAllCo()
    {
        Log.Info("Cancel All Notifications");
        Manager.CancelAllNotifications();
        yield return Wait.Seconds(Pause);
        Log.Info("Clear All Notifications");
        Manager.ClearAllNotifications();
        yield return Wait.Seconds(Pause);
        foreach (NotificationSchedule schedule in notificationSchedules)
        {
            Log.Info($"Create Notification {schedule.key}");
            // A failure costs only this reminder, and the loop goes on with the next.
            try { Manager.CreateNotification(new(++incrementalId, schedule.key), World.Service<AppInfo>().ProductName, schedule.text, schedule.delay); }
            catch (Exception fault) { Log.Exception(fault); }
            yield return Wait.Seconds(Pause);
        }
    }
}
