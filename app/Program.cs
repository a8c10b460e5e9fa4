/*
 * Runs the host with the launch options, prepares the world in its callback and returns the host's
 * result as the exit code.
 */
using Doravix.App;
using Doravix.Engine;
using Harrowmint.Shared.Notifications;
using Harrowmint.Shared.Platforms;

return Host.Run(static world =>
{
    if (LinuxNotifications.IsPossible) world.Service<Platform>().Notifications = new LinuxNotifications();
    Launch.Start(world);
}, Launch.Options);
