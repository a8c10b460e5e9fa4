/*
 * These tests follow local reminders from schedule to click with a Phone that keeps pending
 * notifications as readable text instead of showing them. The constructor installs the phone in
 * the Platform and then adds a Reminders view, whose two schedules reach the phone as the world
 * runs. Other tests check the Linux command line and the JSON form of a descriptor without the
 * phone.
 */
using Doravix.Engine;
using Harrowmint.Shared.Notifications;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;

namespace Doravix.Shared.Tests;

public sealed class NotificationTests
{
    private readonly World world = new Device().Start();
    private readonly Phone phone = new();

    public NotificationTests()
    {
        // The phone has to be in place before the view is added, so that the view finds it from
        // its first step.
        world.Service<Platform>().Notifications = phone;
        new GameObject("reminders").Add<Reminders>();
    }

    /// <summary>
    /// Nothing is planned without permission. Five seconds after it ids 1 and 2 are pending, and at
    /// 595 seconds they still are. At 665 the ten minutes are over, so ids 3 and 4 have replaced
    /// them, each with its full delay again.
    /// </summary>
    [Fact]
    public void Reminders_are_put_off_every_ten_minutes_while_the_program_is_in_use()
    {
        HeadlessHost.Run(world, 100);
        Assert.Empty(phone.Pending);
        LocalNotificationsManager.instance.AskForPermission();
        HeadlessHost.Run(world, 5);
        Assert.Equal(["1/hours_24 Play! in 86400", "2/hours_72 Play! in 259200"], phone.Pending);
        HeadlessHost.Run(world, 590);
        Assert.StartsWith("1/", phone.Pending[0]);
        HeadlessHost.Run(world, 70);
        Assert.Equal(["3/hours_24 Play! in 86400", "4/hours_72 Play! in 259200"], phone.Pending);
    }

    [Fact]
    public void Whatever_a_reminder_says_is_text_to_the_desktop()
    {
        // The message looks like an option and contains shell signs. It must come out as one
        // unchanged argument after "--", where it is no longer read as an option.
        string[] command = LinuxNotifications.CommandFor(new(3, "hours_24"), "Doravix", "--icon=x; $(ls) \"you\"", new(2030, 1, 2, 3, 4, 5, DateTimeKind.Utc));
        Assert.Contains("--on-calendar=2030-01-02 03:04:05 UTC", command);
        Assert.Equal(["--", "Doravix", "--icon=x; $(ls) \"you\""], command[^3..]);
    }

    [Fact]
    public void Coming_in_by_a_reminder_is_told_once()
    {
        phone.OpenedFrom = new(3, "hours_24");
        var clicked = new List<string>();
        SharedTracking.instance.OnNotificationClick += clicked.Add;
        // The first return happens before tracking is initialised, so the click is held back and
        // told only after Initialize. The phone goes on naming the same descriptor, yet the second
        // return must not tell it again.
        world.Pause(false);
        HeadlessHost.Run(world, 1);
        Assert.Empty(clicked);
        SharedTracking.Initialize();
        HeadlessHost.Run(world, 1);
        world.Pause(false);
        HeadlessHost.Run(world, 1);
        Assert.Equal(["hours_24"], clicked);
    }

    /// <summary>
    /// A missing id is read as 0, but a missing key or broken JSON gives null. The last value says
    /// whether the id is written, so that the text comes back exactly as it was.
    /// </summary>
    [Theory]
    [InlineData("{\"key\":\"hours_24\",\"id\":3}", 3, true)]
    [InlineData("{\"key\":\"hours_24\"}", 0, false)]
    [InlineData("{\"id\":3}", null, true)]
    [InlineData("{\"key\":", null, true)]
    public void What_tells_notifications_apart_can_be_written_down(string text, int? id, bool hasId)
    {
        var read = NotificationDescriptor.FromJsonString(text);
        Assert.Equal(id is { } number ? new(number, "hours_24") : null, read);
        if (read is not null) Assert.Equal(text, read.ToJsonString(hasId));
    }

    private sealed class Reminders : NotificationsViewBase
    {
        protected override IEnumerable<NotificationSchedule> notificationSchedules => [new("hours_24", 86400, "Play!"), new("hours_72", 259200, "Play!")];
    }

    private sealed class Phone : ILocalNotificationsService
    {
        public List<string> Pending { get; } = [];
        public NotificationDescriptor? OpenedFrom { get; set; }
        public bool permissionGranted { get; private set; }

        public void AskForPermission() => permissionGranted = true;
        /// <summary>
        /// The descriptor prints as id and key, as in "1/hours_24", so one string shows the number,
        /// the text and the delay together.
        /// </summary>
        public void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds) =>
            Pending.Add($"{notificationDescriptor} {text} in {delaySeconds}");
        public NotificationDescriptor? GetNotificationDescriptorOnEnterGame() => OpenedFrom;
        public void ClearAllNotifications() { }
        public void CancelAllNotifications() => Pending.Clear();
    }
}
